import { browserStore } from "../browserStore";
import type { KeyValueStore } from "./types";

export const kv: KeyValueStore = browserStore("brisko:");
