export { SignUpError } from "./SignUpError";
