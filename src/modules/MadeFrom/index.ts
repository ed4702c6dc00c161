export type { Made } from "./findMade";
export { type Begun, useMadeFrom } from "./useMadeFrom";
export { type Outcome, useTellOfTwins } from "./useTellOfTwins";
