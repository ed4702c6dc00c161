import { useCallback } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { CardDetails } from "./CardDetails";
import { useCachedCard, useMoneyManagementCardQuery } from "./card";
import { messages } from "./messages";
import { type CardChange, useUpdateMoneyManagementCard } from "./useChangeCard";

export function CardDetailsLoader() {
	const { formatMessage } = useIntl();
	const { cardId } = useParams("MoneyManagementCardDetails");
	const { data, loading, error, refetch } = useMoneyManagementCardQuery(cardId);
	const cachedCard = useCachedCard(cardId);
	const { record, isLoading, problem } = useRecordScreen({
		id: cardId,
		record: data?.moneyManagementCard,
		data,
		loading,
		error,
		refetch,
	});
	const { handleUpdateCard } = useUpdateMoneyManagementCard();
	const updateCardCallBack = useCallback(
		(change: CardChange) => handleUpdateCard({ ...change, cardId }),
		[handleUpdateCard, cardId],
	);
	const card = record ?? cachedCard;
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} />
			<LoadAndError loading={isLoading && !card} {...problem} />
			{card ? (
				<CardDetails
					cardId={cardId}
					cardLast4={card.last4}
					cardStatus={card.status}
					shippingStatus={card.shippingStatus}
					details={record}
					isLoading={isLoading}
					updateCardCallBack={updateCardCallBack}
				/>
			) : null}
		</>
	);
}
