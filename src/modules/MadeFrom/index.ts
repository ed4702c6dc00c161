export { invoicesOfQuote, type Made } from "./findMade";
export { type Begun, useMadeFrom } from "./useMadeFrom";
export { useMakeOnce } from "./useMakeOnce";
