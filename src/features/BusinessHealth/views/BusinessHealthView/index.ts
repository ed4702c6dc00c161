export { BusinessHealthView } from "./BusinessHealthView";
