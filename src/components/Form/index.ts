export { Form } from "./Form";
export { getBannerErrors } from "./getBannerErrors";
