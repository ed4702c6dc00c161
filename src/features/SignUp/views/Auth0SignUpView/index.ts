export { Auth0SignUpView } from "./Auth0SignUpView";
