/** The texts of every room in every language, by file. Only Vite can read this. */
export default import.meta.glob('../../src/**/texts/*.ts', {eager: true, import: 'default'});
