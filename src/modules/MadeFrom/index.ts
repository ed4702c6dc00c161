export { findMade, invoicesOfJobs, invoicesOfQuote, type Made } from "./findMade";
export { readInvoices } from "./readInvoices";
export { type Begun, useMadeFrom } from "./useMadeFrom";
export { useMakeOnce } from "./useMakeOnce";
