import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { submitChange } from "@/graphql/submit";
import { type CompanyValues, mapForm } from "./companyForm";
import { ACCOUNT_EDIT_COMPANY_DETAILS } from "./documents";

export function useAccountEditCompanyDetails() {
	const [save, { loading }] = useMutation(ACCOUNT_EDIT_COMPANY_DETAILS);
	const handleSubmit = useCallback(
		(changes: Partial<CompanyValues>) => submitChange("company", save, { input: mapForm(changes) }),
		[save],
	);
	return { handleSubmit, loading };
}
