import type { ProductsAndServicesCategory } from "@/graphql/enums";

/** A line item as the card shows it. */
export interface CardLineItem {
	id: string;
	name: string;
	description?: string | null;
	category?: ProductsAndServicesCategory;
	/** When the work was done. */
	date?: string | null;
	taxable?: boolean | null;
	optional?: boolean | null;
	recommended?: boolean | null;
	/** A line of text without quantity or price. */
	textOnly?: boolean | null;
	quantity?: number | null;
	unitPrice?: number | null;
	/** The line's total. */
	cost?: number | null;
	/** The full price, of which an instalment bills a part. */
	originalCost?: number | null;
	jobLineItem?: { id?: string; totalPrice?: number | null } | null;
	image?: { url?: string | null; sourcePath?: string | null } | null;
}

export interface ProgressScheduleData {
	/** The invoice is one instalment of a job's payment schedule. */
	hasProgressSchedule: boolean;
}
