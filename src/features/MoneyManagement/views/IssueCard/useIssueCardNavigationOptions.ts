import { useModalTitle } from "@/components/NavigationHeader";

/** The header of a step. Its cross leaves the wizard. */
export const useIssueCardNavigationOptions = useModalTitle;
