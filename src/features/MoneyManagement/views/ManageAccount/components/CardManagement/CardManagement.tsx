import { useRef, useState } from "react";
import { useForm } from "react-hook-form";
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem, Card, Content, type ContentOverlayHandle, Text } from "@/tessaline";
import { BusinessNameOnCard } from "../../../../components/BusinessNameOnCard";
import { EditOverlay } from "../../../../components/EditOverlay";
import { useUpdateMoneyManagementAccount } from "../../../../hooks/useUpdateMoneyManagementAccount";
import { messages } from "./messages";

/** The business's name on new cards, and a sheet to change it. */
export function CardManagement({ businessNameOnCard = "" }: { businessNameOnCard?: string }) {
	const { formatMessage } = useIntl();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const form = useForm({ mode: "onChange", defaultValues: { businessName: businessNameOnCard } });
	const [isNamePrinted, setIsNamePrinted] = useState(Boolean(businessNameOnCard));
	const { handleUpdateAccount } = useUpdateMoneyManagementAccount();
	return (
		<>
			<Card testID="cardDetailsSection">
				<ActionItem
					testID="cardDetailsActionItem"
					title={formatMessage(messages.cardDetailsTitle)}
					actionIcon="editpencil"
					onPress={() => overlayRef.current?.open()}
				>
					<TitledDetail
						title={formatMessage(messages.businessNameTitle)}
						displayText={
							businessNameOnCard || formatMessage(messages.businessNameDefaultEmptyValue)
						}
					/>
				</ActionItem>
			</Card>
			<EditOverlay
				overlayRef={overlayRef}
				title={formatMessage(messages.businessNameOverlayTitle)}
				form={form}
				onSave={async ({ businessName }) => {
					const name = isNamePrinted ? businessName : "";
					await handleUpdateAccount({ businessNameOnCard: name });
					form.reset({ businessName: name });
				}}
				saveButtonLabel={formatMessage(messages.businessNameSaveButton)}
				errorMessage={formatMessage(messages.businessNameOnSaveErrorMessage)}
				// Discards an unsaved name. The checkbox isn't a value of the form, and keeps its state for the next opening.
				onClose={() => form.reset({ businessName: businessNameOnCard })}
			>
				<Text>{formatMessage(messages.businessNameInstruction)}</Text>
				<Content spacing="none" childSpacing="small">
					<BusinessNameOnCard
						enableBusinessName={isNamePrinted}
						onCheckboxChange={() => setIsNamePrinted(!isNamePrinted)}
					/>
				</Content>
			</EditOverlay>
		</>
	);
}
