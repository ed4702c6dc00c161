export { LoginViewLoader as LoginView } from "./LoginViewLoader";
