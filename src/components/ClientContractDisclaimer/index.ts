export { ClientContractDisclaimerCard } from "./ClientContractDisclaimerCard";
export { ClientContractDisclaimerEdit } from "./ClientContractDisclaimerEdit";
export { editMessages as clientContractDisclaimerEditMessages } from "./messages";
