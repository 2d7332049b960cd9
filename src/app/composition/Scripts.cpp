/*
 * Fills the catalogue that leads from a name in a data file to the script class it stands for. The
 * scene context and the engine's views are added here by name, and every other subject brings its
 * scripts through a function of its own. A new script goes into the function of its subject, and a
 * new subject gets a line here.
 */
#include "app/Installers.h"

#include "app/SceneContext.h"
#include "app/develop/DevelopScenes.h"
#include "engine/animation/Motions.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/navigation/Scripts.h"
#include "engine/physics/Scripts.h"
#include "engine/render/CameraView.h"
#include "engine/render/ModelView.h"
#include "engine/render/ParticleView.h"
#include "game/interaction/enemies/AddEnemyScripts.h"
#include "game/interaction/hands/AddHandsScripts.h"
#include "game/interaction/views/AddViewScripts.h"
#include "quests/notes/AddNoteScripts.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

// What the files of templates, panels and scenes may name.
void AddScripts(engine::scene::ScriptCatalog& scripts) {
  // The text is what the files write. Renaming the class does no harm to them, but changing the
  // text does.
  scripts.Add<SceneContext>("SceneContext");

  using namespace engine;
  // The second type holds the settings that go with the script. SceneContext is added without one.
  scripts.Add<render::ModelView, render::ModelViewSettings>("ModelView");
  scripts.Add<render::CameraView, render::CameraSettings>("CameraView");
  scripts.Add<render::ParticleView, render::ParticleViewSettings>("ParticleView");
  animation::AddAnimationScripts(scripts);
  physics::AddPhysicsScripts(scripts);
  navigation::AddNavigationScripts(scripts);
  canvas::panels::AddCanvasScripts(scripts);
  ui::AddUiScripts(scripts);
  game::interaction::AddViewScripts(scripts);
  game::interaction::AddEnemyScripts(scripts);
  game::interaction::AddHandsScripts(scripts);
  quests::AddNoteScripts(scripts);
  AddMapScripts(scripts);
  AddPlayerScripts(scripts);
  AddIndicatorScripts(scripts);
  AddContainerScripts(scripts);
  AddCraftingScripts(scripts);
  AddInteractionScripts(scripts);
  // Added without a condition, so the scripts of the develop scenes are known in each run that
  // uses this catalogue.
  develop::AddDevelopScripts(scripts);
}

}  // namespace app
