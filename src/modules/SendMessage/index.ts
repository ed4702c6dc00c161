export { insistOnText } from "./insistOnText";
export { showWhatWasSent } from "./sentFrom";
export { useMessageErrors } from "./useMessageErrors";
export { useNewState } from "./useNewState";
