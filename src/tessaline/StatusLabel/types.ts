export type StatusType = "success" | "informative" | "warning" | "critical" | "inactive";

export interface StatusLabelProps {
	text: string;
	status?: StatusType;
	alignment?: "start" | "end";
}
