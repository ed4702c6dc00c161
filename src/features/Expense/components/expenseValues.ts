import type { AddedFile } from "@/components/InputFile";
import type { ActiveJob } from "@/features/Job";

/** What the form of a new expense holds. */
export interface ExpenseValues {
	title: string;
	description?: string;
	date: Date | string;
	total?: number | string | null;
	/** Empty if not reimbursable. */
	reimbursableToId?: string;
	/** Empty for none. */
	accountingCodeId?: string;
	/** The whole job, so that a draft can show it again. */
	linkedJob?: ActiveJob;
	receiptFile?: AddedFile;
	/** The last save got no response, so the expense may exist. */
	mayBeSaved?: boolean;
}
