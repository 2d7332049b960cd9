/*
 * Walks through the container once, on construction, and makes each service found under one of six
 * interfaces a listener of the frame driver in the matching phase.
 */
#include "engine/frame/ServiceCalls.h"

namespace engine::frame {

using namespace engine::compose;

ServiceCalls::ServiceCalls(FrameDriver& driver, const Container& services) {
  const auto callAll = [&]<class Interface>(Phase phase, void (Interface::*call)()) {
    for (const Binding* binding : services.Driven(TypeInfoOf<Interface>)) {
      auto* service = static_cast<Interface*>(binding->MadeAs(TypeInfoOf<Interface>));
      // Copies the service pointer and the method pointer, because both locals are gone when the
      // phase runs.
      _calls.Add(driver.On(phase, binding->How.Class.Name, [=] { (service->*call)(); }));
    }
  };
  callAll(Phase::BeforePhysics, &IFixedTickable::FixedTick);
  callAll(Phase::AfterPhysics, &ILateFixed::LateFixed);
  callAll(Phase::Services, &ITickable::Tick);
  callAll(Phase::LateUpdate, &ILateTickable::LateTick);
  callAll(Phase::Gizmos, &IGizmoRenderable::GizmoRender);
  callAll(Phase::Gui, &IGuiRenderable::GuiRender);
}

}  // namespace engine::frame
