import type defaults from './defaults.json';

/** The build's settings, all texts. `.env.example` describes each. */
export type Settings = Readonly<Record<keyof typeof defaults, string>>;
