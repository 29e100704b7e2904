const version = import.meta.env?.APP_PACKAGED_VERSION;

/** For a file that comes from a package and keeps its name: by the version, a cache can tell a new one from the old. */
export const packagedFileAddress = (path: string) => (version ? `${path}?${version}` : path);
