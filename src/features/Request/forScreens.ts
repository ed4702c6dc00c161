/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { getRequestIncludeFlags } from "./hooks/useRequestQuery";
export { convertAssessmentData, toFormValues } from "./utils/assessment";
export { buildRequestCreateInput } from "./views/RequestCreate/createInput";
export { createInitialRequest } from "./views/RequestCreate/formState";
export { createRequestSaving } from "./views/RequestCreate/useRequestCreate";
