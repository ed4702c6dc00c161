import { TitledDetail } from "@/components/TitledDetail";

/** Heard with its value. */
export const PaymentDetailsItem = ({ title, text }: { title: string; text?: string | null }) => (
	<TitledDetail title={title} displayText={text || "—"} accessibilityLabel={title} />
);
