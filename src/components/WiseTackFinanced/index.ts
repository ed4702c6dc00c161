export { PoweredByWisetack } from "./PoweredByWisetack";
export { type LoanValues, useAsLowAsLoanValues } from "./useAsLowAsLoanValues";
export { WiseTackFinanced, WisetackFinancingAvailable } from "./WiseTackFinanced";
