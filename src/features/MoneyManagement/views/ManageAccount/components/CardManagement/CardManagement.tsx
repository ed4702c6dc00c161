import { useRef, useState } from "react";
import { FormProvider, useForm } from "react-hook-form";
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	ActionItem,
	Banner,
	Button,
	Card,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { BusinessNameOnCard } from "../../../../components/BusinessNameOnCard";
import { useUpdateMoneyManagementAccount } from "../../../../hooks/useUpdateMoneyManagementAccount";
import { messages } from "./messages";

/** The business's name as new cards carry it, and a sheet to change it. */
export function CardManagement({ businessNameOnCard = "" }: { businessNameOnCard?: string }) {
	const { formatMessage } = useIntl();
	const overlay = useRef<ContentOverlayHandle>(null);
	const form = useForm({ mode: "onChange", defaultValues: { businessName: businessNameOnCard } });
	const [isPrinted, setIsPrinted] = useState(Boolean(businessNameOnCard));
	const [hasFailed, setHasFailed] = useState(false);
	const { handleUpdateAccount } = useUpdateMoneyManagementAccount();

	const [save, isSaving] = useOneAtATime(() =>
		form.handleSubmit(async ({ businessName }) => {
			setHasFailed(false);
			const name = isPrinted ? businessName : "";
			try {
				await handleUpdateAccount({ businessNameOnCard: name });
			} catch {
				return setHasFailed(true);
			}
			form.reset({ businessName: name });
			overlay.current?.close();
		})(),
	);
	return (
		<>
			<Card testID="cardDetailsSection">
				<ActionItem
					testID="cardDetailsActionItem"
					title={formatMessage(messages.cardDetailsTitle)}
					actionIcon="editpencil"
					onPress={() => overlay.current?.open()}
				>
					<TitledDetail
						title={formatMessage(messages.businessNameTitle)}
						displayText={
							businessNameOnCard || formatMessage(messages.businessNameDefaultEmptyValue)
						}
					/>
				</ActionItem>
			</Card>
			<ContentOverlay
				ref={overlay}
				title={formatMessage(messages.businessNameOverlayTitle)}
				showDismiss
				adjustToContentHeight
				isDraggable={false}
				onClose={() => form.reset({ businessName: businessNameOnCard })}
			>
				{hasFailed ? (
					<Banner type="error">{formatMessage(messages.businessNameOnSaveErrorMessage)}</Banner>
				) : null}
				<FormProvider {...form}>
					<Content>
						<Text>{formatMessage(messages.businessNameInstruction)}</Text>
						<Content spacing="none" childSpacing="small">
							<BusinessNameOnCard
								enableBusinessName={isPrinted}
								onCheckboxChange={() => setIsPrinted(!isPrinted)}
							/>
						</Content>
						<Button
							label={formatMessage(messages.businessNameSaveButton)}
							onPress={() => void save()}
							loading={isSaving}
						/>
					</Content>
				</FormProvider>
			</ContentOverlay>
		</>
	);
}
