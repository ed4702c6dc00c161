export { ChargesEnabled } from "./ChargesEnabled";
