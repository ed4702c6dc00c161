import type { IconName, InputSearchProps } from "@/tessaline";

export interface SearchField extends InputSearchProps {
	/** What the list below was searched for. */
	searchTerm?: string;
}

export interface FilterOptions {
	filterOptions: readonly { label: string; icon?: IconName; value: string }[];
	selectedFilter?: string;
	/** Without a value the filter goes. */
	onFilterChange: (value?: string) => void;
}
