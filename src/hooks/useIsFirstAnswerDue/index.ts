export { useIsFirstAnswerDue } from "./useIsFirstAnswerDue";
