export { WelcomePromptLoader } from "./WelcomePromptLoader";
