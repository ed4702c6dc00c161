import { useMutation } from "@apollo/client/react";
import { applyAddressChanges } from "@/features/Client";
import { fetchNewest, submitChange } from "@/graphql/submit";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { type CompanyValues, getInitialValues, mapForm } from "./companyForm";
import { ACCOUNT_EDIT_COMPANY_DETAILS, COMPANY_DETAILS_QUERY } from "./documents";

/** Sends what was changed. An address is sent as a whole, with what others have corrected since the form opened. */
export function useAccountEditCompanyDetails() {
	const [save] = useMutation(ACCOUNT_EDIT_COMPANY_DETAILS);
	const fetchAccount = useFetchNewest(COMPANY_DETAILS_QUERY, {});
	const completeAddress = async (
		changes: Partial<CompanyValues>,
		valuesBefore: Partial<CompanyValues>,
	): Promise<Partial<CompanyValues>> => {
		if (!("street1" in changes)) return changes;
		const newest = await fetchNewest(async () => (await fetchAccount())?.account.companyDetails);
		return applyAddressChanges(changes, valuesBefore, getInitialValues(newest));
	};
	const handleSubmit = async (
		changes: Partial<CompanyValues>,
		valuesBefore: Partial<CompanyValues>,
	) => {
		const completeChanges = await completeAddress(changes, valuesBefore);
		return submitChange("company", save, { input: mapForm(completeChanges) });
	};
	return { handleSubmit };
}
