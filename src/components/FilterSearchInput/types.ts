import type { IconName, InputSearchProps } from "@/tessaline";

export interface SearchField extends InputSearchProps {
	/** The search term that the list below matches. */
	searchTerm?: string;
}

export interface FilterOptions {
	filterOptions: readonly { label: string; icon?: IconName; value: string }[];
	selectedFilter?: string;
	/** Called without a value to remove the filter. */
	onFilterChange: (value?: string) => void;
}
