/** What the user calls each relative, by state. Simplified Chinese in every language of the app. */
export const kinshipTerms: Record<string, string> = {
  // Parents and their ancestors
  f: '爸爸',
  m: '妈妈',
  ff: '爷爷',
  fm: '奶奶',
  mf: '外公',
  mm: '外婆',
  fff: '曾祖父',
  ffm: '曾祖母',
  fmf: '外曾祖父',
  fmm: '外曾祖母',
  mff: '外曾祖父',
  mfm: '外曾祖母',
  mmf: '外曾外祖父',
  mmm: '外曾外祖母',

  // Children and their descendants
  s: '儿子',
  d: '女儿',
  ss: '孙子',
  sd: '孙女',
  ds: '外孙',
  dd: '外孙女',
  sss: '曾孙',
  ssd: '曾孙女',
  sds: '外曾孙',
  sdd: '外曾孙女',
  dss: '外曾孙',
  dsd: '外曾孙女',
  dds: '外曾外孙',
  ddd: '外曾外孙女',

  // Siblings and spouse
  ob: '哥哥',
  lb: '弟弟',
  os: '姐姐',
  ls: '妹妹',
  h: '丈夫',
  w: '妻子',

  // Parents' siblings
  fob: '伯伯',
  flb: '叔叔',
  fos: '姑姑',
  fls: '姑姑',
  mob: '舅舅',
  mlb: '舅舅',
  mos: '姨妈',
  mls: '姨妈',

  // Grandparents' siblings
  ffob: '伯公',
  fflb: '叔公',
  ffos: '姑婆',
  ffls: '姑婆',
  fmob: '舅公',
  fmlb: '舅公',
  fmos: '姨婆',
  fmls: '姨婆',
  mfob: '舅公',
  mflb: '舅公',
  mfos: '姨婆',
  mfls: '姨婆',
  mmob: '舅公',
  mmlb: '舅公',
  mmos: '姨婆',
  mmls: '姨婆',

  // Parents' siblings' children
  fobs: '堂哥/堂弟',
  fobd: '堂姐/堂妹',
  flbs: '堂哥/堂弟',
  flbd: '堂姐/堂妹',
  foss: '表哥/表弟',
  fosd: '表姐/表妹',
  flss: '表哥/表弟',
  flsd: '表姐/表妹',
  mobs: '表哥/表弟',
  mobd: '表姐/表妹',
  mlbs: '表哥/表弟',
  mlbd: '表姐/表妹',
  moss: '表哥/表弟',
  mosd: '表姐/表妹',
  mlss: '表哥/表弟',
  mlsd: '表姐/表妹',

  // Siblings' children
  obs: '侄子',
  obd: '侄女',
  lbs: '侄子',
  lbd: '侄女',
  oss: '外甥',
  osd: '外甥女',
  lss: '外甥',
  lsd: '外甥女',

  // Siblings' spouses
  obw: '嫂子',
  lbw: '弟妹',
  osh: '姐夫',
  lsh: '妹夫',

  // Children's spouses
  sw: '儿媳',
  dh: '女婿',

  // Spouse's parents
  hf: '公公',
  hm: '婆婆',
  wf: '岳父',
  wm: '岳母',

  // Spouse's grandparents
  hff: '爷公',
  hfm: '奶婆',
  hmf: '外公公',
  hmm: '外婆婆',
  wff: '岳祖父',
  wfm: '岳祖母',
  wmf: '岳外祖父',
  wmm: '岳外祖母',

  // Spouse's siblings
  hob: '大伯子',
  hlb: '小叔子',
  hos: '大姑子',
  hls: '小姑子',
  wob: '大舅子',
  wlb: '小舅子',
  wos: '大姨子',
  wls: '小姨子',

  // Spouse's siblings' spouses
  hobw: '妯娌',
  hlbw: '妯娌',
  hosh: '姐夫',
  hlsh: '妹夫',

  // Parents' siblings' spouses
  fobw: '伯母',
  flbw: '婶婶',
  fosh: '姑父',
  flsh: '姑父',
  mobw: '舅妈',
  mlbw: '舅妈',
  mosh: '姨父',
  mlsh: '姨父',
};
