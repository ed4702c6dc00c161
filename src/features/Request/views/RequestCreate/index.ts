export { RequestCreateLoader as RequestCreate } from "./RequestCreateLoader";
export { REQUEST_CREATE, useRequestCreate } from "./useRequestCreate";
