export { mayOpen } from "./screenRights";
export { useScreenRights } from "./useScreenRights";
