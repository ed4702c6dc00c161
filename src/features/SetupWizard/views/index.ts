export { Business } from "./Business/Business";
export { Company } from "./Company/Company";
export { HeardAboutUs } from "./HeardAboutUs/HeardAboutUs";
export { Profile } from "./Profile/Profile";
export { Revenue } from "./Revenue/Revenue";
export { SetupWizardRoute } from "./SetupWizardRoute/SetupWizardRoute";
export { TopPriorityLoader as TopPriority } from "./TopPriority/TopPriorityLoader";
