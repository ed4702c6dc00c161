export { apolloFormSubmitPromise } from "@/graphql/submit";
export { FormBannerMessageType, FormMessage, FormSubmitErrorType } from "@/tessaline";
export { Form } from "./Form";
