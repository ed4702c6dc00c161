export { CompanyDetailsEditLoader as CompanyDetailsEdit } from "./CompanyDetailsEditLoader";
