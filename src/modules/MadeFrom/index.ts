export { asInvoice, type Found, isQuoteBilled, type Made } from "./findMade";
export { type Obstacle, useAskAboutMade } from "./useAskAboutMade";
export { type Begun, useMadeFrom } from "./useMadeFrom";
export { useMakeOnce, useTellOfTwins } from "./useMakeOnce";
