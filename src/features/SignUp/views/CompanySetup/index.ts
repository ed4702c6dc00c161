export { CompanySetupLoader as CompanySetup } from "./CompanySetupLoader";
