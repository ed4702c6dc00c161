export { WelcomeMessage } from "./WelcomeMessage";
