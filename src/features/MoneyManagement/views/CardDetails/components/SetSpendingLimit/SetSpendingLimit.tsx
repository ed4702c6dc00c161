import { type RefObject, useState } from "react";
import { FormProvider } from "react-hook-form";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	Banner,
	ButtonGroup,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { SpendingLimitInputs } from "../../../../components/SpendingLimitInputs";
import type { CardChange } from "../../useChangeCard";
import { useOverlayForm } from "../../useOverlayForm";
import { messages } from "./messages";

interface SetSpendingLimitProps {
	spendingLimitAmount?: number;
	spendingLimitInterval?: string;
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	updateCardCallBack: (change: CardChange) => Promise<void>;
	updateCardLoading: boolean;
}

interface Values {
	spendingLimitAmount: string;
	spendingLimitInterval: string;
}

export function SetSpendingLimit({
	spendingLimitAmount,
	spendingLimitInterval,
	contentOverlayRef,
	updateCardCallBack,
	updateCardLoading,
}: SetSpendingLimitProps) {
	const { formatMessage } = useIntl();
	const { form, settle } = useOverlayForm<Values>({
		spendingLimitAmount: String(spendingLimitAmount ?? ""),
		spendingLimitInterval: spendingLimitInterval ?? "",
	});
	const [hasFailed, setHasFailed] = useState(false);
	const [save, isSaving] = useOneAtATime(() =>
		form.handleSubmit(async ({ spendingLimitAmount: amount, spendingLimitInterval: interval }) => {
			setHasFailed(false);
			try {
				await updateCardCallBack({ spendingLimits: [{ amount: Number(amount), interval }] });
			} catch {
				return setHasFailed(true);
			}
			settle();
			contentOverlayRef.current?.close();
		})(),
	);
	return (
		<ContentOverlay
			ref={contentOverlayRef}
			title={formatMessage(messages.spendingLimitTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			keyboardShouldPersistTaps
			isDraggable={false}
		>
			{hasFailed ? (
				<Banner type="error">{formatMessage(messages.onSaveErrorMessage)}</Banner>
			) : null}
			<FormProvider {...form}>
				<Content>
					<Text>{formatMessage(messages.spendingLimitMessage)}</Text>
					<Content spacing="none" childSpacing="small">
						<SpendingLimitInputs
							intervalName="spendingLimitInterval"
							amountName="spendingLimitAmount"
							defaultSpendingLimit={{ spendingLimitAmount, spendingLimitInterval }}
						/>
					</Content>
					<ButtonGroup>
						<ButtonGroup.PrimaryAction
							label={formatMessage(messages.saveButtonLabel)}
							onPress={() => void save()}
							loading={isSaving || updateCardLoading}
						/>
					</ButtonGroup>
				</Content>
			</FormProvider>
		</ContentOverlay>
	);
}
