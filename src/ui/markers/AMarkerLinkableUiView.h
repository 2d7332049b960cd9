#pragma once

#include "ecs/model/MarkerContext.h"
#include "ecs/model/marker/Direction.h"
#include "ecs/model/marker/Position.h"
#include "ecs/model/marker/Visible.h"
#include "engine/canvas/Button.h"
#include "engine/canvas/Group.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/LinkableUiView.h"
#include "ui/markers/MarkersGiveWay.h"

namespace ui::markers {

// A marker on the screen. Its pointer turns towards the marked thing.
class AMarkerLinkableUiView : public LinkableUiView<ecs::MarkerEntity>,
                              public ecs::marker::IMarkerPositionListener,
                              public ecs::marker::IDirectionListener,
                              public ecs::marker::IVisibleListener,
                              public ecs::marker::IVisibleRemovedListener {
 public:
  Link<engine::scene::Object> Pointer;  // points down without rotation
  Link<engine::canvas::Button> TouchImage;
  Link<engine::canvas::Group> CanvasGroup;

  bool IsFree() const { return !LinkedEntity(); }

  void Reset() override;
  void OnPosition(ecs::MarkerEntity& marker, engine::Vector3 value) override;
  void OnDirection(ecs::MarkerEntity& marker, engine::Vector2 value) override;
  void OnVisible(ecs::MarkerEntity&) override { SetVisible(true); }
  void OnVisibleRemoved(ecs::MarkerEntity&) override { SetVisible(false); }

 protected:
  void Listen(ecs::MarkerEntity& marker) override;
  void Unlisten(ecs::MarkerEntity&) override { Heard.Clear(); }

  engine::streams::Subscriptions Heard;  // ends when it shows another marker

 private:
  engine::scene::Object& Canvas() const;
  void SetVisible(bool isVisible);

  std::vector<MarkersGiveWay*> _readable;  // all on the canvas
};

}  // namespace ui::markers
