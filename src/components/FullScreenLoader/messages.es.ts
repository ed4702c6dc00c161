export default { "components.FullScreenLoader.loadingA11yLabel": "Cargando" };
