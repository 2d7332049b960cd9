/*
 * Answers the queries of IPhysics with Bullet. A query puts its shape into a Probe, works out its
 * filter and searches the space that _bodies->Now() gives. Casts sweep the probe: ShapeHits judges
 * what Bullet reports and passes it to Nearest, which sorts it into the caller's buffer and tells
 * how far the search still has to go. Overlap queries go through Contacts instead, which casts use
 * too, to find out whether they began inside something.
 */
#include "engine/physics/Physics.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "engine/base/Errors.h"
#include "engine/physics/Bodies.h"
#include "engine/physics/Bullet.h"

namespace engine::physics {
namespace {

// Rounding lets things that only touch overlap a little.
constexpr float Touch = 0.02f;

// Relies on the user pointer of a body being its Collider; the cast can't check that.
Collider& ColliderOf(const btCollisionObject* object) {
  return *static_cast<Collider*>(object->getUserPointer());
}

// A filter with its layers worked out.
class ColliderFilter {
 public:
  // A negative number from Find means there is nothing to leave out, and must not reach the shift.
  ColliderFilter(const scene::World& world, const Filter& filter) : _filter(filter) {
    if (filter.Layers) {
      _mask = *filter.Layers;
    } else if (const int ignored = world.Layers().Find("Ignore Raycast"); ignored >= 0) {
      _mask = ~(scene::Layers::Mask{1} << ignored);
    }
  }
  bool Takes(const btBroadphaseProxy* proxy) const {
    const Collider& collider = ColliderOf(static_cast<btCollisionObject*>(proxy->m_clientObject));
    const scene::Object& owner = collider.Owner();
    // The shift binds tighter than the "&": for an owner on layer 3 this reads bit 3 of the mask.
    return (_mask >> owner.Layer() & 1) && !(collider.IsTrigger() && _filter.Triggers == Triggers::Ignore) &&
           !(_filter.Except && owner.IsBelow(*_filter.Except));
  }

 private:
  // Only a reference, so the filter has to outlive this object. The queries keep both within one
  // call.
  const Filter& _filter;
  scene::Layers::Mask _mask = ~scene::Layers::Mask{0};
};

// Keeps the nearest hits that the buffer has room for. A mesh reports several; its nearest counts.
class Nearest {
 public:
  // Needs room for at least one hit and a length above zero, since End reads the last slot and
  // divides by the length. CastAll turns the rest away.
  Nearest(std::span<Hit> buffer, float length) : _buffer(buffer), _length(length) {}

  // Keeps the buffer sorted by distance with one entry for each collider. When a buffer of two
  // holds hits at 2 and 5, a hit at 3 on a third collider takes over the last slot, and the 5 is
  // gone.
  void Add(const Hit& hit) {
    Hit* const end = _buffer.data() + _count;
    Hit* last = std::find_if(_buffer.data(), end, [&](const Hit& one) { return one.Struck == hit.Struck; });
    if (last == end) {
      if (_count < _buffer.size())
        ++_count;
      else
        --last;
    }
    // When last is still the old end, its slot is new and holds no hit to compare with.
    if (last != end && last->Distance <= hit.Distance) return;
    // Moves farther hits one slot back until the new one fits. An older hit on the same collider
    // is overwritten on the way.
    for (; last != _buffer.data() && hit.Distance < last[-1].Distance; --last) *last = last[-1];
    *last = hit;
  }
  // As a part of the way. Farther hits need not be looked for.
  float End() const { return _count < _buffer.size() ? 1 : _buffer.back().Distance / _length; }
  std::span<Hit> Found() const { return _buffer.first(_count); }

 private:
  std::span<Hit> _buffer;
  std::size_t _count = 0;
  float _length;
};

// Calls back wherever a probe has sunk into something.
template <class Call>
struct Contacts final : btCollisionWorld::ContactResultCallback {
  Contacts(const btCollisionObject& probe, const ColliderFilter* allowed, Call call)
      : Probe(probe), Allowed(allowed), OnContact(std::move(call)) {}

  bool needsCollision(btBroadphaseProxy* proxy) const override { return !Allowed || Allowed->Takes(proxy); }
  btScalar addSingleResult(btManifoldPoint& point, const btCollisionObjectWrapper* a, int, int,
                           const btCollisionObjectWrapper* b, int, int) override {
    // Bullet's normal points from B towards A. That leads the probe out when it is A; when it is
    // B, the sign has to change. The distance is negative inside, so -0.05 becomes a depth of
    // 0.05.
    const bool swapped = a->getCollisionObject() != &Probe;
    const Vector3 out = FromBullet(point.m_normalWorldOnB) * (swapped ? -1.0f : 1.0f);
    OnContact(Overlap{out, -point.getDistance(), &ColliderOf((swapped ? a : b)->getCollisionObject())});
    return 0;
  }

  const btCollisionObject& Probe;
  const ColliderFilter* Allowed;
  Call OnContact;
};

// What a shape meets on its way.
struct ShapeHits final : btCollisionWorld::ConvexResultCallback {
  ShapeHits(const ColliderFilter& allowed, btCollisionWorld& space, btCollisionObject& moving,
            Vector3 direction, float length, Nearest& hits)
      : Allowed(allowed), Space(space), Moving(moving), Direction(direction), Length(length), Hits(hits) {
    btVector3 middle;
    // Stays 0 for a ray, which is how needsCollision tells it from a shape with a body.
    Moving.getCollisionShape()->getBoundingSphere(middle, Radius);
  }

  // Bullet asks this before it looks closely at a body. For a ray and a box the answer is false
  // although the box counts: its hit has been added right here, and a second test would be wasted.
  bool needsCollision(btBroadphaseProxy* proxy) const override {
    if (IsBehindTheHits(*proxy) || !Allowed.Takes(proxy)) return false;
    const auto* object = static_cast<const btCollisionObject*>(proxy->m_clientObject);
    if (Radius > 0 || object->getCollisionShape()->getShapeType() != BOX_SHAPE_PROXYTYPE) return true;
    RayHitsBox(*object);
    return false;
  }
  // Bullet lets every fifth ray through a box that is as large as the ground.
  void RayHitsBox(const btCollisionObject& box) const {
    // Works in the box's own frame, where its faces lie square to the axes. A vector times the
    // basis is turned by the inverse rotation.
    const btTransform& place = box.getWorldTransform();
    const btVector3 from = place.invXform(Moving.getWorldTransform().getOrigin());
    const btVector3 way = ToBullet(Direction) * place.getBasis();
    const btVector3 half =
        static_cast<const btBoxShape*>(box.getCollisionShape())->getHalfExtentsWithMargin();
    // Narrows the stretch of the ray that lies between both faces of every axis. From -3 along +x,
    // a box with a half size of 1 is entered at 2 and left at 4; a ray of length 1.5 ends before
    // that, so enter exceeds leave. A start inside leaves enter negative.
    float enter = -1, leave = Length;
    int side = 0;
    for (int axis = 0; axis < 3; ++axis) {
      // A ray along the faces never crosses them, and dividing by zero must be avoided: it either
      // misses the box or is not limited by this axis.
      if (way[axis] == 0) {
        if (std::abs(from[axis]) > half[axis]) return;
        continue;
      }
      const float near = (-std::copysign(half[axis], way[axis]) - from[axis]) / way[axis];
      const float far = (std::copysign(half[axis], way[axis]) - from[axis]) / way[axis];
      if (near > enter) side = axis;
      enter = std::max(enter, near);
      leave = std::min(leave, far);
    }
    if (enter < 0 || enter > leave) return;  // it starts in it, or passes by
    btVector3 normal(0, 0, 0);
    // The face entered last is the one that is struck, and its normal points against the ray.
    normal[side] = -std::copysign(1.0f, way[side]);
    Hits.Add({FromBullet(place * (from + way * enter)), FromBullet(place.getBasis() * normal), enter,
              &ColliderOf(&box)});
  }
  // Halves the time of long casts: Bullet looks closely at all that stand on the way, in any order.
  bool IsBehindTheHits(const btBroadphaseProxy& proxy) const {
    // Takes the corner of the bounds that the way reaches first. With one slot, a hit at 20 on a
    // way of 100 makes End 0.2; bounds that begin at 25 are skipped for a radius of 1, as 25 - 1 >
    // 20. This needs a direction of length one, which CastAll provides.
    const btVector3 way = ToBullet(Direction), &low = proxy.m_aabbMin, &high = proxy.m_aabbMax;
    const btVector3 front(way.x() > 0 ? low.x() : high.x(), way.y() > 0 ? low.y() : high.y(),
                          way.z() > 0 ? low.z() : high.z());
    const btVector3 from = Moving.getWorldTransform().getOrigin();
    return (front - from).dot(way) - Radius > Hits.End() * Length;
  }
  btScalar addSingleResult(btCollisionWorld::LocalConvexResult& result, bool inWorld) override {
    const btCollisionObject* struck = result.m_hitCollisionObject;
    // Bullet gives the normal either in the world or in the frame of the struck body, which then
    // has to be turned.
    const Vector3 normal = FromBullet(
        inWorld ? result.m_hitNormalLocal : struck->getWorldTransform().getBasis() * result.m_hitNormalLocal);
    const float distance = Length * result.m_hitFraction;
    const bool glidesAlong = Dot(normal, Direction) > -0.001f;  // or nothing that stands could start to walk
    // The distance is asked first because StartsIn costs a contact test of its own. A hit at 0.01
    // is dropped when the probe is already 0.05 deep, but kept when it is only 0.01 deep, so a
    // body can't push on through a wall that it touches.
    if (!glidesAlong && !(distance < Touch && StartsIn(struck)))
      Hits.Add({FromBullet(result.m_hitPointLocal), normal, distance, &ColliderOf(struck)});
    // Bullet leaves out what lies beyond this fraction. It stays 1 until the buffer is full; to
    // return the fraction of this hit would lose farther ones that still have room.
    return m_closestHitFraction = Hits.End();
  }
  // The probe still stands where the cast starts, so its contacts there tell how deep it began.
  // The pair is already chosen, hence no filter.
  bool StartsIn(const btCollisionObject* struck) const {
    bool sunkIn = false;
    Contacts contacts(Moving, nullptr, [&](const Overlap& overlap) { sunkIn |= overlap.Depth > Touch; });
    Space.contactPairTest(&Moving, const_cast<btCollisionObject*>(struck), contacts);
    return sunkIn;
  }

  const ColliderFilter& Allowed;
  btCollisionWorld& Space;
  btCollisionObject& Moving;
  Vector3 Direction;
  float Length;
  btScalar Radius = 0;
  Nearest& Hits;
};

}  // namespace

Physics::Physics(scene::World& world) : _world(world), _bodies(std::make_unique<Bodies>(world)) {}

Physics::~Physics() = default;

Subscription Physics::Add(Collider& collider) {
  return _bodies->Add(collider);
}

std::optional<Hit> Physics::Cast(const Shape& shape, const Ray& way, const Filter& filter) {
  // With a single slot, each nearer hit also shortens the rest of the search.
  std::array<Hit, 1> hit;
  if (CastAll(shape, way, filter, hit).empty()) return {};
  return hit[0];
}

std::span<Hit> Physics::CastAll(const Shape& shape, const Ray& way, const Filter& filter,
                                std::span<Hit> buffer) {
  const Vector3 direction = way.Direction.Normalized();
  if (direction == Vector3{} || way.Length <= 0 || buffer.empty()) return {};
  Probe probe(shape, way.From);
  if (!probe.Convex()) throw ArgumentError("Meshes and planes can't be cast");
  btCollisionWorld& space = _bodies->Now();
  Nearest nearest(buffer, way.Length);
  const ColliderFilter allowed(_world, filter);
  ShapeHits hits(allowed, space, probe.Object(), direction, way.Length, nearest);
  // Both ends are places without a rotation, so the shape travels upright as it was given.
  space.convexSweepTest(probe.Convex(), ToBullet(Place(way.From)),
                        ToBullet(Place(way.From + direction * way.Length)), hits);
  // A view into the caller's buffer, valid no longer than that.
  return nearest.Found();
}

std::size_t Physics::FindOverlaps(const Shape& shape, const Place& place, const Filter& filter,
                                  std::span<Collider*> buffer) {
  Probe probe(shape, place);
  const ColliderFilter allowed(_world, filter);
  std::size_t count = 0;
  const Collider* last = nullptr;  // contacts with one collider come together
  Contacts contacts(probe.Object(), &allowed, [&](const Overlap& overlap) {
    // Remembered only once it is deep enough: a shallow first contact doesn't hide a deeper one
    // with the same collider.
    if (overlap.Depth <= Touch || overlap.With == last) return;
    if (count < buffer.size()) buffer[count] = overlap.With;
    last = overlap.With;
    // Goes on counting when the buffer is full, because AllOverlaps sizes its second call by the
    // result.
    ++count;
  });
  _bodies->Now().contactTest(&probe.Object(), contacts);
  return count;
}

std::optional<Overlap> Physics::DeepestOverlap(const Shape& shape, const Place& place, const Filter& filter) {
  Probe probe(shape, place);
  const ColliderFilter allowed(_world, filter);
  // Starts at depth 0, so a contact without any depth gives no result, while one of 0.005 does,
  // though FindOverlaps would pass over it.
  Overlap deepest;
  Contacts contacts(probe.Object(), &allowed, [&](const Overlap& overlap) {
    if (overlap.Depth > deepest.Depth) deepest = overlap;
  });
  _bodies->Now().contactTest(&probe.Object(), contacts);
  if (!deepest.With) return {};
  return deepest;
}

}  // namespace engine::physics
