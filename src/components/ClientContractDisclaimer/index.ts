export { ClientContractDisclaimerCard } from "./ClientContractDisclaimerCard";
