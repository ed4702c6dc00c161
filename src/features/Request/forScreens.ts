/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { includedFor } from "./hooks/useRequestQuery";
export { convertAssessmentData, toFormValues } from "./utils/assessment";
export { buildRequestCreateInput } from "./views/RequestCreate/createInput";
export { createInitialRequest } from "./views/RequestCreate/formState";
export { requestSaving } from "./views/RequestCreate/useRequestCreate";
