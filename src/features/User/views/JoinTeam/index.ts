export { PermissionPromptLoader as PermissionPrompt } from "./components/PermissionPrompt";
export { WelcomePromptLoader as WelcomePrompt } from "./components/WelcomePrompt";
export { JoinTeamLoader as JoinTeam } from "./JoinTeamLoader";
