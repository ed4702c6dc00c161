import { needsParams } from "@/components/NeedsParams";
import { ClientContactDetailsEditLoader } from "./ClientContactDetailsEditLoader";

export const ClientContactDetailsEdit = needsParams(
	["clientId", "clientPhones", "clientEmails"],
	ClientContactDetailsEditLoader,
);
