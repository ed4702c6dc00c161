export { Form } from "./Form";
export { getBannerErrors } from "./getBannerErrors";
export { type FormQuestion, FormQuestions, questionOf, useFormQuestion } from "./questions";
export { sendChanges } from "./sendChanges";
export { useFormScrollView } from "./useFormScrollView";
export { useFormStart } from "./useFormStart";
export { useUnanswered } from "./useUnanswered";
