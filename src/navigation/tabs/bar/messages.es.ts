/**
 * Spanish texts for the tab bar, stored under the ids of the message descriptors.
 */
export default {
	"components.BottomTabs.bottomTabA11yLabel": "Barra de pestañas",
	"components.BottomTabs.activeTimerA11yLabel": "Cronómetro en marcha",
	"components.BottomTabs.inactiveTimerA11yLabel": "Cronómetro detenido",
	"components.BottomTabs.components.badgeCountA11yLabel": "Pendientes",
};
