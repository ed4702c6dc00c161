export { BusinessHealthWrapper } from "./BusinessHealthWrapper";
