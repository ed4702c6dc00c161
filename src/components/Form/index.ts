export { Form } from "./Form";
export { getBannerErrors } from "./getBannerErrors";
export { sendChanges } from "./sendChanges";
export { useFormScrollView } from "./useFormScrollView";
