/** The round "+" above the tab bar; its own work draws it. */
export const GlobalAdd = (_: { numberOfBottomTabs: number }) => null;
