export default { "components.NavigationHeader.notificationCountA11YLabel": "Novedades" };
