export { SignUpViewLoader as SignUpView } from "./SignUpViewLoader";
