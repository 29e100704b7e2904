/**
 * Which relative a further relation leads to. A state spells the path from the user, who is the empty text: `fob` is
 * the father's elder brother. Where the path leaves an age open, the state names both, the elder first: `ob|lb`.
 * A state without a row ends the chain.
 */
import type {RelationKey} from './kinship-relations.ts';

export const kinshipTransitions: Record<string, Partial<Record<RelationKey, string>>> = {
  '': {f: 'f', m: 'm', ob: 'ob', lb: 'lb', os: 'os', ls: 'ls', s: 's', d: 'd', h: 'h', w: 'w'},
  f: {f: 'ff', m: 'fm', ob: 'fob', lb: 'flb', os: 'fos', ls: 'fls', s: 'ob|lb', d: 'os|ls', h: 'f', w: 'm'},
  m: {f: 'mf', m: 'mm', ob: 'mob', lb: 'mlb', os: 'mos', ls: 'mls', s: 'ob|lb', d: 'os|ls', h: 'f', w: 'm'},
  ff: {f: 'fff', m: 'ffm', ob: 'ffob', lb: 'fflb', os: 'ffos', ls: 'ffls', s: 'fob|flb', d: 'fos|fls', w: 'fm'},
  fm: {f: 'fmf', m: 'fmm', ob: 'fmob', lb: 'fmlb', os: 'fmos', ls: 'fmls', s: 'fob|flb', d: 'fos|fls', h: 'ff'},
  mf: {f: 'mff', m: 'mfm', ob: 'mfob', lb: 'mflb', os: 'mfos', ls: 'mfls', s: 'mob|mlb', d: 'mos|mls', w: 'mm'},
  mm: {f: 'mmf', m: 'mmm', ob: 'mmob', lb: 'mmlb', os: 'mmos', ls: 'mmls', s: 'mob|mlb', d: 'mos|mls', h: 'mf'},
  ob: {f: 'f', m: 'm', s: 'obs', d: 'obd', w: 'obw'},
  lb: {f: 'f', m: 'm', s: 'lbs', d: 'lbd', w: 'lbw'},
  os: {f: 'f', m: 'm', s: 'oss', d: 'osd', h: 'osh'},
  ls: {f: 'f', m: 'm', s: 'lss', d: 'lsd', h: 'lsh'},
  s: {f: '', m: '', s: 'ss', d: 'sd', w: 'sw'},
  d: {f: '', m: '', s: 'ds', d: 'dd', h: 'dh'},
  h: {f: 'hf', m: 'hm', ob: 'hob', lb: 'hlb', os: 'hos', ls: 'hls'},
  w: {f: 'wf', m: 'wm', ob: 'wob', lb: 'wlb', os: 'wos', ls: 'wls'},
  fob: {s: 'fobs', d: 'fobd', w: 'fobw'},
  flb: {s: 'flbs', d: 'flbd', w: 'flbw'},
  fos: {s: 'foss', d: 'fosd', h: 'fosh'},
  fls: {s: 'flss', d: 'flsd', h: 'flsh'},
  mob: {s: 'mobs', d: 'mobd', w: 'mobw'},
  mlb: {s: 'mlbs', d: 'mlbd', w: 'mlbw'},
  mos: {s: 'moss', d: 'mosd', h: 'mosh'},
  mls: {s: 'mlss', d: 'mlsd', h: 'mlsh'},
  hf: {f: 'hff', m: 'hfm'},
  hm: {f: 'hmf', m: 'hmm'},
  wf: {f: 'wff', m: 'wfm'},
  wm: {f: 'wmf', m: 'wmm'},
  hob: {w: 'hobw'},
  hlb: {w: 'hlbw'},
  hos: {h: 'hosh'},
  hls: {h: 'hlsh'},
  ss: {s: 'sss', d: 'ssd'},
  sd: {s: 'sds', d: 'sdd'},
  ds: {s: 'dss', d: 'dsd'},
  dd: {s: 'dds', d: 'ddd'},
};
