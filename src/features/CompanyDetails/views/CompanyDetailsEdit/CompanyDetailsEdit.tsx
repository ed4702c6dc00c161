import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import type { AddressValue } from "@/components/Address";
import { Form, sendChanges } from "@/components/Form";
import { Banner, type FormHandle } from "@/tessaline";
import {
	type CompanyDetailsRecord,
	type CompanyValues,
	fieldGroups,
	getInitialValues,
} from "./companyForm";
import { messages } from "./messages";
import { CompanyDetails } from "./section/CompanyDetails";
import { LocationSection } from "./section/LocationSection";
import { useAccountEditCompanyDetails } from "./useAccountEditCompanyDetails";

interface CompanyDetailsEditProps {
	details: CompanyDetailsRecord;
	onSubmitSuccess: () => void;
}

export function CompanyDetailsEdit({ details, onSubmitSuccess }: CompanyDetailsEditProps) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<CompanyValues>>(null);
	const topOfFormRef = useRef<ViewInstance>(null);
	const initialValues = getInitialValues(details);
	const [typedAddress, setTypedAddress] = useState<AddressValue>();
	const companyAddress = typedAddress ?? initialValues;
	const { handleSubmit } = useAccountEditCompanyDetails();
	const [wasSaveStopped, setWasSaveStopped] = useState(false);
	const isCityMissing = Boolean(typedAddress?.street1) && !typedAddress?.city;
	/** An older business has its whole address in one text, and has to enter it again. */
	const isAddressOneText = Boolean(details.address) && !details.street1 && !companyAddress.city;

	const getAddressProblem = () => {
		// Not shown before the first save, since the user may still be typing.
		if (isCityMissing && wasSaveStopped) return messages.cityIsMissing;
		if (isAddressOneText) return messages.errorBannerMessage;
		return undefined;
	};
	const addressProblem = getAddressProblem();

	/** Returns whether the form can be saved. If not, it scrolls to the reason. */
	const checkAddress = (): boolean => {
		const isAddressComplete = !isCityMissing && !isAddressOneText;
		setWasSaveStopped(!isAddressComplete);
		if (!isAddressComplete) formRef.current?.scrollViewRef.current?.scrollToPosition(0, 0, true);
		return isAddressComplete;
	};

	return (
		<Form<CompanyValues>
			record="company"
			formRef={formRef}
			initialValues={initialValues}
			fieldGroups={fieldGroups}
			showStickySaveButton
			onBeforeSubmit={checkAddress}
			onSubmit={sendChanges(({ changes, valuesBefore }) => handleSubmit(changes, valuesBefore))}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<View ref={topOfFormRef} collapsable={false}>
				{addressProblem ? <Banner type="error">{formatMessage(addressProblem)}</Banner> : null}
				<CompanyDetails />
				<LocationSection
					formRef={formRef}
					topOfFormRef={topOfFormRef}
					companyAddress={companyAddress}
					onCompanyAddressChange={setTypedAddress}
				/>
			</View>
		</Form>
	);
}
