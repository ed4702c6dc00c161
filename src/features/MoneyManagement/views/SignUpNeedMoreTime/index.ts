export { SignUpNeedMoreTime } from "./SignUpNeedMoreTime";
