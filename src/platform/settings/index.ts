import { build } from "./build";
import type { Settings } from "./types";

export const settings: Settings = build;
